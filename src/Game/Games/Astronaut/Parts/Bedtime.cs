namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Planets dance, and laugh at each touch. They get tired by themselves: nothing that a child does puts one out.</summary>
public sealed class Bedtime : Component
{
    private const float DanceSeconds = 6;
    private const int MostTouches = 4;
    private const float Apart = 0.6f;
    private const float UntilLastSleeps = 1.6f;

    private int touches;
    private bool areTired;

    public required IReadOnlyList<Planet> Planets { get; init; }

    public event Action? AllAsleep;

    public void Begin() => Run(Pass());

    protected override void OnCreated()
    {
        foreach (var planet in Planets)
        {
            planet.BeAwake();
            planet.Node.Add(new CircleCollider { Radius = 1.8f });
            planet.Node.Add(new InteractionDetector()).OnTouchDown += (_, _) => Touch(planet);
        }
    }

    private void Touch(Planet planet)
    {
        touches++;
        if (!areTired)
            planet.Laugh();
        else if (!planet.IsAwake)
            planet.Stir();
    }

    private IEnumerator<Wait?> Pass()
    {
        var nextDance = 0f;
        for (var danced = 0f; danced < DanceSeconds && touches < MostTouches; danced += Time.Delta)
        {
            if (danced >= nextDance)
            {
                Session.Random.Pick(Planets).Dance();
                nextDance += Session.Random.Range(0.3f, 0.8f);
            }
            yield return null;
        }
        areTired = true;
        yield return Yielder.Wait(Apart); // the last one may still laugh
        foreach (var planet in Planets.Shuffled())
        {
            planet.FallAsleep();
            yield return Yielder.Wait(Apart);
        }
        yield return Yielder.Wait(UntilLastSleeps - Apart);
        AllAsleep?.Invoke();
    }
}
