#version 330
in vec2 uv;
in vec4 color;
in vec2 place;
uniform sampler2D picture;
out vec4 result;
uniform float _FillAmount = 1.0;

// Filled from the left, as a bar is.
void main()
{
    result = texture(picture, uv) * color * clamp((_FillAmount - uv.x) / fwidth(uv.x) + 0.5, 0.0, 1.0);
}
