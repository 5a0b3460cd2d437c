uniform sampler2D _MaskTex;
uniform vec4 area_MaskTex;

void main()
{
    result = look(picture, area, uv) * color * look(_MaskTex, area_MaskTex, uv).a;
}
