namespace Tarvenor.WorldMap.Data;

/// <summary>The state of a city, copied out of its message because messages are recycled. Times are server seconds.</summary>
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

    public bool Equals(CityData other) =>
        Id == other.Id && Name == other.Name && ShieldActiveUntil == other.ShieldActiveUntil && BurningUntil == other.BurningUntil
        && NextCeremonyReshuffle == other.NextCeremonyReshuffle && Power == other.Power;

    /// <summary>Compares only the end of the fire and the next ceremony reshuffle.</summary>
    public bool HasEqualCityState(Resp.City? city) =>
        city != null && BurningUntil == city.burningUntil && NextCeremonyReshuffle == city.nextCeremonyReshuffle;
}
