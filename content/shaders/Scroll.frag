uniform vec2 _UVOffset = vec2(0.0, 0.0);
uniform vec2 _UVScale = vec2(1.0, 1.0);

void main()
{
    result = look(picture, area, fract(uv * _UVScale + _UVOffset)) * color;
}
