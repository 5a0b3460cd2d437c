uniform vec4 _ColorTop = vec4(1.0, 1.0, 1.0, 1.0);
uniform vec4 _ColorBottom = vec4(1.0, 1.0, 1.0, 1.0);

void main()
{
    vec4 mixed = mix(_ColorTop, _ColorBottom, uv.y);
    result = look(picture, area, uv) * color * vec4(mixed.rgb * mixed.a, mixed.a);
}
