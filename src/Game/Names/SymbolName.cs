namespace Activities;

public enum SymbolName
{
    None = 0,
    Minus = 1,
    Plus = 2,
    Equal = 3,
}
