void main()
{
    result = texture(picture, uv) * color;
}
