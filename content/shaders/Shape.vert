#version 330
layout(location = 0) in vec2 vertexPosition;
layout(location = 1) in vec2 vertexUv;
layout(location = 2) in vec4 vertexColor;
uniform vec2 screen;
noperspective out vec2 uv; // all lies flat: no division for each pixel
noperspective out vec4 color;
noperspective out vec2 place;

void main()
{
    uv = vertexUv;
    color = vec4(vertexColor.rgb * vertexColor.a, vertexColor.a);
    place = vertexPosition;
    gl_Position = vec4(vertexPosition / screen * 2.0 - 1.0, 0.0, 1.0);
}
