#version 330
noperspective in vec2 uv; // shares of the picture from its upper left corner
noperspective in vec4 color;
noperspective in vec2 place; // on the virtual screen
uniform sampler2D picture;
uniform vec4 area;
out vec4 result;

// Small pictures share a texture; each has an area of it.
vec4 look(sampler2D sheet, vec4 area, vec2 at)
{
    return texture(sheet, area.xy + clamp(at, 0.0, 1.0) * area.zw);
}

