#version 330
in vec2 uv;
in vec4 color;
in vec2 place;
uniform sampler2D picture;
out vec4 result;
uniform vec4 _ColorTop = vec4(1.0, 1.0, 1.0, 1.0);
uniform vec4 _ColorBottom = vec4(1.0, 1.0, 1.0, 1.0);

void main()
{
    vec4 mixed = mix(_ColorTop, _ColorBottom, uv.y);
    result = texture(picture, uv) * color * vec4(mixed.rgb * mixed.a, mixed.a);
}
