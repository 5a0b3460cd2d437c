#version 330
in vec2 uv;
in vec4 color;
in vec2 place;
uniform sampler2D picture;
out vec4 result;
uniform vec2 _UVOffset = vec2(0.0, 0.0);
uniform vec2 _UVScale = vec2(1.0, 1.0);

void main()
{
    result = texture(picture, fract(uv * _UVScale + _UVOffset)) * color;
}
