uniform float _FillAmount = 1.0;
uniform float _WaveOffset = 0.0;
uniform float _WaveHeight = 0.015;
uniform float _CrestHeight = 0.0;
uniform vec2 _SpriteUvMin = vec2(0.0, 0.0);
uniform vec2 _SpriteUvMax = vec2(1.0, 1.0);

// Filled from the bottom, with a wave on the surface that is flat when empty or full.
void main()
{
    vec2 own = (uv - _SpriteUvMin) / (_SpriteUvMax - _SpriteUvMin);
    float calm = clamp(min(_FillAmount, 1.0 - _FillAmount) * 20.0, 0.0, 1.0);
    float surface = _FillAmount + sin((own.x + _WaveOffset) * 12.566) * _WaveHeight * calm;
    float soft = fwidth(own.y);
    float depth = surface - (1.0 - own.y);
    vec4 shape = look(picture, area, uv);
    shape.rgb = mix(shape.rgb, vec3(shape.a), depth < _CrestHeight * calm ? 0.6 : 0.0); // light along the wave
    result = shape * color * clamp(depth / soft + 0.5, 0.0, 1.0);
}
