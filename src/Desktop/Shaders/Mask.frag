#version 330
in vec2 uv;
in vec4 color;
in vec2 place;
uniform sampler2D picture;
out vec4 result;
uniform sampler2D _MaskTex;

void main()
{
    result = texture(picture, uv) * color * texture(_MaskTex, uv).a;
}
