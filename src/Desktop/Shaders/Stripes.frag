uniform float _NumStripes = 1.0;
uniform vec4 _StripeColors[20];
uniform float _FillProgress = 1.0;

// Layers of equal height from the bottom up, shown as far as they are filled; the picture's shape holds them.
void main()
{
    float height = 1.0 - uv.y;
    int stripe = int(clamp(height * _NumStripes, 0.0, max(_NumStripes - 1.0, 0.0)));
    vec4 layer = _StripeColors[stripe];
    float filled = height < _FillProgress ? 1.0 : 0.0;
    result = look(picture, area, uv) * color * vec4(layer.rgb * layer.a, layer.a) * filled;
}
