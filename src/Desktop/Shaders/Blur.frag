#version 330
in vec2 uv;
in vec4 color;
in vec2 place;
uniform sampler2D picture;
out vec4 result;
uniform float _BlurRadius = 0.02;

void main()
{
    vec4 sum = texture(picture, uv) * 0.2;
    for (int i = 0; i < 8; i++)
    {
        float turn = float(i) * 0.7854;
        vec2 way = vec2(cos(turn), sin(turn)) * _BlurRadius;
        sum += texture(picture, uv + way) * 0.04 + texture(picture, uv + way * 0.5) * 0.06;
    }
    result = sum * color;
}
