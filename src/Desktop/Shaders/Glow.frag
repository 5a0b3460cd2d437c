#version 330
in vec2 uv;
in vec4 color;
in vec2 place;
uniform sampler2D picture;
out vec4 result;
uniform float _PulseMin = 0.4;
uniform float _PulseMax = 1.0;
uniform float _PulseSpeed = 3.0;
uniform float time;

void main()
{
    float pulse = mix(_PulseMin, _PulseMax, 0.5 + 0.5 * sin(time * _PulseSpeed));
    result = texture(picture, uv) * color * pulse;
}
