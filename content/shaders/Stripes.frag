uniform float _NumStripes = 1.0;
uniform vec4 _StripeColors[20];
uniform float _FillProgress = 1.0;

const float EDGE = 0.022;

// Layers of equal height from the bottom up, shown as far as they are filled. Only the picture's shape counts, not its
// colours. Each layer is lit along its top and shaded along its foot, like the other toys.
void main()
{
    float height = 1.0 - uv.y;
    float stripe = clamp(floor(height * _NumStripes), 0.0, max(_NumStripes - 1.0, 0.0));
    float top = min((stripe + 1.0) / _NumStripes, _FillProgress);
    vec4 layer = _StripeColors[int(stripe)];
    if (top - height < EDGE)
        layer.rgb = mix(layer.rgb, vec3(1.0), 0.3);
    else if (height - stripe / _NumStripes < EDGE)
        layer.rgb *= 0.86;
    float shape = look(picture, area, uv).a * layer.a * (height < _FillProgress ? 1.0 : 0.0);
    result = vec4(layer.rgb * shape, shape) * color;
}
