namespace Tarvenor.Rules;

/// <summary>The sum of all modifiers of a value, in three layers: improvements of troops, bonuses, and reductions.
/// Factors of the same layer are added (two of 10 % make 20 %), and the layers are multiplied. Client and server both use it.</summary>
public struct ModifierSum()
{
    Layer _improvements = new(), _bonuses = new(), _weakenings = new();

    /// <param name="factor">0.1 for 10 % more.</param>
    /// <param name="type">The type of the modifier's target, which determines the layer. Targets without a type have no effect.</param>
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

    /// <summary>Rounds to the nearest integer, halves away from zero.</summary>
    public readonly long OfWhole(long value) => (long)Math.Round(Of(value), MidpointRounding.AwayFromZero);

    /// <summary>Treats the modifiers as those of a speed: plus 25 % reduces 1000 to 800. Halves are rounded to the even number.</summary>
    public readonly long OfDuration(long duration)
    {
        double speed = Of(1);
        return speed <= 0 ? long.MaxValue : (long)Math.Round(duration / speed, MidpointRounding.ToEven);
    }

    /// <summary>Factors are stored as integer millionths, so that the order of the additions and partial sums do not affect the result.</summary>
    struct Layer()
    {
        const long WHOLE = 1_000_000;

        double _summand = 0;
        long _share = WHOLE;

        public void Add(float factor, float summand) => (_share, _summand) = (_share + (long)Math.Round((double)factor * WHOLE), _summand + summand);
        public readonly double Of(double value) => _share == WHOLE ? value + _summand : (value + _summand) * _share / WHOLE;
    }
}
