#version 330
in vec2 uv;
in vec4 color;
in vec2 place;
uniform sampler2D picture;
out vec4 result;
uniform float _OutlineWidth = 4.0;
uniform float _OutlineReferenceTexWidth = 256.0;
uniform float _ThresholdEnd = 0.6;
uniform vec4 _OutlineColor = vec4(1.0, 1.0, 1.0, 1.0);

void main()
{
    float around = 0.0;
    for (int i = 0; i < 12; i++)
    {
        float turn = float(i) * 0.5236;
        around = max(around, texture(picture, uv + vec2(cos(turn), sin(turn)) * _OutlineWidth / _OutlineReferenceTexWidth).a);
    }
    vec4 own = texture(picture, uv) * color;
    float line = _OutlineWidth > 0.0 ? smoothstep(_ThresholdEnd * 0.5, _ThresholdEnd, around) * _OutlineColor.a * color.a : 0.0;
    result = own + vec4(_OutlineColor.rgb, 1.0) * line * (1.0 - own.a);
}
