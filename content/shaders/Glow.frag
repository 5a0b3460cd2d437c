uniform float _PulseMin = 0.4;
uniform float _PulseMax = 1.0;
uniform float _PulseSpeed = 3.0;
uniform float time;

void main()
{
    float pulse = mix(_PulseMin, _PulseMax, 0.5 + 0.5 * sin(time * _PulseSpeed));
    result = look(picture, area, uv) * color * pulse;
}
