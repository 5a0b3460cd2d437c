#version 330
in vec2 uv;
in vec4 color;
in vec2 place;
uniform sampler2D picture;
out vec4 result;
uniform sampler2D _MaskTex;
uniform float _Progress = 1.0;

// The mask's red tells for each point how far along the stroke it lies.
void main()
{
    vec4 mask = texture(_MaskTex, uv);
    float along = mask.a > 0.0 ? mask.r / mask.a : 2.0;
    result = texture(picture, uv) * color * (along <= _Progress && _Progress > 0.0 ? mask.a : 0.0);
}
