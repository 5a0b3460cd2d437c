uniform float _FillAmount = 1.0;

// Filled from the left, as a bar is.
void main()
{
    result = look(picture, area, uv) * color * clamp((_FillAmount - uv.x) / fwidth(uv.x) + 0.5, 0.0, 1.0);
}
