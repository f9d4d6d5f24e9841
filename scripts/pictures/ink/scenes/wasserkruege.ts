import { person } from '../people/person.ts';
import { floor, type Scene } from '../scene.ts';
import { stoneJar } from '../things/stone-jar.ts';

/** Only there to show how high the jars are: a mere outline. */
const measure = person({
  hip: [-1.42, 0.9, -0.1],
  face: 20,
  hem: 0.5,
  left: { hand: [-1.17, 0.82, 0] },
  right: { hand: [-1.66, 0.82, 0.08] },
}).map((part) => ({
  ...part,
  colour: '#dfcfb3',
  marks: undefined,
  glows: true,
  seamless: true,
  crease: -1,
  fold: 999,
}));

export default {
  title: 'Sechs Krüge aus Stein, daneben ein Mensch als Maß',
  camera: { eye: [0.3, 2.1, 8.2], at: [0.02, 0.8, 0], width: 3.75 },
  parts: [
    floor,
    ...measure,
    stoneJar([-0.72, 0, 0.3]),
    stoneJar([-0.36, 0, -0.45], '#c9bda6'),
    stoneJar([0.02, 0, 0.38], '#ccc1ad'),
    stoneJar([0.42, 0, -0.4]),
    stoneJar([0.78, 0, 0.3], '#c9bda6'),
    stoneJar([1.22, 0, -0.3], '#d0c5b0'),
  ],
  words: [{ text: 'sechs Krüge aus Stein', at: [700, 300] }],
} satisfies Scene;
