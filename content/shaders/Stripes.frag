uniform float _NumStripes = 1.0;
uniform vec4 _StripeColors[20];
uniform float _StripeTops[20];
uniform float _FillProgress = 1.0;

const float EDGE = 0.022;
const float WAVE = 0.012;

// Layers from the bottom up, each as high as it says and with waves on top, shown as far as they are filled. Only the
// picture's shape counts, not its colours. Each layer is lit along its top and shaded along its foot, like the other toys.
void main()
{
    float height = 1.0 - uv.y + WAVE * sin(uv.x * 18.85);
    float soft = fwidth(height) * 0.5;
    int count = int(_NumStripes);
    vec3 layer = _StripeColors[0].rgb;
    if (1.0 - uv.y < EDGE)
        layer *= 0.86;
    for (int i = 0; i < count && (i == 0 || _StripeTops[i - 1] < _FillProgress); i++)
    {
        float top = min(_StripeTops[i], _FillProgress);
        if (i > 0)
            layer = mix(layer, _StripeColors[i].rgb, smoothstep(-soft, soft, height - _StripeTops[i - 1]));
        if (top < 1.0 && height < top + soft)
            layer = mix(layer, mix(_StripeColors[i].rgb, vec3(1.0), 0.3), smoothstep(-soft, soft, height - top + EDGE));
    }
    float filled = _FillProgress >= 1.0 ? 1.0 : _FillProgress <= 0.0 ? 0.0 : smoothstep(-soft, soft, _FillProgress - height);
    float shape = look(picture, area, uv).a * filled;
    result = vec4(layer * shape, shape) * color;
}
