namespace Activities.VadoZurez;

public enum VadoZurezPartName
{
    Collecting = 0,
    Assembly = 1,
}
