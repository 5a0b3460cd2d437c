uniform float _WindIntensity = 0.02;
uniform float _WindScale = 1.0;
uniform float _WindSpeed = 1.0;
uniform float _YMaskInfluence = 1.0;
uniform float _MaskFromBottom = 1.0;
uniform float time;

// Sways more the farther from where the thing is rooted.
void main()
{
    float height = _MaskFromBottom > 0.5 ? 1.0 - uv.y : uv.y;
    float freedom = mix(1.0, height, _YMaskInfluence);
    float sway = sin(time * _WindSpeed + place.x * 0.004 * _WindScale) + 0.4 * sin(time * _WindSpeed * 2.3 + place.y * 0.006 * _WindScale);
    result = look(picture, area, uv + vec2(sway * _WindIntensity * freedom, 0.0)) * color;
}
