uniform float _BlurRadius = 0.02;

void main()
{
    vec4 sum = look(picture, area, uv) * 0.2;
    for (int i = 0; i < 8; i++)
    {
        float turn = float(i) * 0.7854;
        vec2 way = vec2(cos(turn), sin(turn)) * _BlurRadius;
        sum += look(picture, area, uv + way) * 0.04 + look(picture, area, uv + way * 0.5) * 0.06;
    }
    result = sum * color;
}
