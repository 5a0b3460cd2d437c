uniform sampler2D _MaskTex;
uniform vec4 area_MaskTex;
uniform float _Progress = 1.0;

// The mask's red tells for each point how far along the stroke it lies.
void main()
{
    vec4 mask = look(_MaskTex, area_MaskTex, uv);
    float along = mask.a > 0.0 ? mask.r / mask.a : 2.0;
    result = look(picture, area, uv) * color * (along <= _Progress && _Progress > 0.0 ? mask.a : 0.0);
}
