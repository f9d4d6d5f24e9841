export const clay = '#c98e5e';
export const bronze = '#a98445';
export const wood = '#b58a5a';
export const silver = '#d5d1c4';
export const copper = '#b98a5c';
export const basalt = '#a59b8d';
export const rope = '#6d5638';
export const wheat = '#d3a24e';
