namespace Tarvenor.Rules;

/// All modifiers of one value, added up in three layers: improvements of troops, then bonuses, then what weakens.
/// Shares of one layer add up (two of 10 % make 20 %), and the layers multiply. Client and server both compute with it.
public struct ModifierSum()
{
    Layer _improvements = new(), _bonuses = new(), _weakenings = new();

    /// <param name="factor">0.1 for 10 % more.</param>
    /// <param name="type">That of the modifier's target; a target without type changes nothing.</param>
    public void Add(Shr.ModifierType type, float factor, float summand)
    {
        switch (type)
        {
            case Shr.ModifierType.ModifierType_TROOP_IMPROVEMENT:
                _improvements.Add(factor, summand);
                break;
            case Shr.ModifierType.ModifierType_BUFF:
                _bonuses.Add(factor, summand);
                break;
            case Shr.ModifierType.ModifierType_ENEMY_DEBUFF or Shr.ModifierType.ModifierType_SELF_DEBUFF:
                _weakenings.Add(factor, summand);
                break;
        }
    }

    public readonly double Of(double value) => _weakenings.Of(_bonuses.Of(_improvements.Of(value)));

    /// To the nearest whole number, halves away from zero.
    public readonly long OfWhole(long value) => (long)Math.Round(Of(value), MidpointRounding.AwayFromZero);

    /// The modifiers are those of a speed: 25 % more make 800 of 1000. Halves go to the even number.
    public readonly long OfDuration(long duration)
    {
        double speed = Of(1);
        return speed <= 0 ? long.MaxValue : (long)Math.Round(duration / speed, MidpointRounding.ToEven);
    }

    /// Shares are counted in whole millionths. So the order in which they are added, and whether some came added up already, changes no price.
    struct Layer()
    {
        const long WHOLE = 1_000_000;

        double _summand = 0;
        long _share = WHOLE;

        public void Add(float factor, float summand) => (_share, _summand) = (_share + (long)Math.Round((double)factor * WHOLE), _summand + summand);
        public readonly double Of(double value) => _share == WHOLE ? value + _summand : (value + _summand) * _share / WHOLE;
    }
}
