namespace Activities.VadoZurez;

public enum WumbleState
{
    Idle = 0,
    Walking = 1,
    Celebrating = 2,
    Nodding = 3,
}
