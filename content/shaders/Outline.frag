uniform float _OutlineWidth = 4.0;
uniform float _OutlineReferenceTexWidth = 256.0;
uniform float _ThresholdEnd = 0.6;
uniform vec4 _OutlineColor = vec4(1.0, 1.0, 1.0, 1.0);

void main()
{
    vec2 size = area.zw * vec2(textureSize(picture, 0));
    vec2 reach = _OutlineWidth / _OutlineReferenceTexWidth * vec2(1.0, size.x / size.y);
    float around = 0.0;
    for (int i = 0; i < 12; i++)
    {
        float turn = float(i) * 0.5236;
        around = max(around, look(picture, area, uv + vec2(cos(turn), sin(turn)) * reach).a);
    }
    vec4 own = look(picture, area, uv) * color;
    float line = _OutlineWidth > 0.0 ? smoothstep(_ThresholdEnd * 0.5, _ThresholdEnd, around) * _OutlineColor.a * color.a : 0.0;
    result = own + vec4(_OutlineColor.rgb, 1.0) * line * (1.0 - own.a);
}
