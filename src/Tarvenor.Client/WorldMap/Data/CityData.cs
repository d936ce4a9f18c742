namespace Tarvenor.WorldMap.Data;

/// What is known of a city beside its place: its own copy, because messages are used again. Times are seconds of the server.
public sealed class CityData
{
    public long Id { get; private set; }
    public string Name { get; private set; } = "";
    public long ShieldActiveUntil { get; private set; }
    public long BurningUntil { get; private set; }
    public long NextCeremonyReshuffle { get; private set; }
    public long Power { get; private set; }

    public void Initialize(Resp.City city)
    {
        Id = city.id;
        Name = city.name;
        ShieldActiveUntil = city.shieldActiveUntil;
        BurningUntil = city.burningUntil;
        NextCeremonyReshuffle = city.nextCeremonyReshuffle;
        Power = city.power;
    }

    public CityData Clone() => (CityData)MemberwiseClone();

    public bool Equals(Resp.City? city) =>
        HasEqualCityState(city) && Id == city!.id && Name == city.name && ShieldActiveUntil == city.shieldActiveUntil && Power == city.power;

    /// Whether the city burns as long, and changes its ceremonies at the same time.
    public bool HasEqualCityState(Resp.City? city) =>
        city != null && BurningUntil == city.burningUntil && NextCeremonyReshuffle == city.nextCeremonyReshuffle;
}
