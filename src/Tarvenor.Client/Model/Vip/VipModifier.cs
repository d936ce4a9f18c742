namespace Tarvenor.Model.Vip;

/// <summary>A bonus of one VIP level: by a share or by an amount.</summary>
public sealed class VipModifier
{
    public VipFeatureState FeatureState { get; internal set; }
    public UiModifierTarget ModifierTarget { get; init; }
    public float AbsoluteBonus { get; init; }
    public float RelativeBonus { get; init; }

    public bool IsRelativeBonus() => RelativeBonus != 0;

    public bool IsImproved(VipModifier previousLevelModifier) => IsRelativeBonus()
        ? Math.Abs(RelativeBonus) > Math.Abs(previousLevelModifier.RelativeBonus)
        : Math.Abs(AbsoluteBonus) > Math.Abs(previousLevelModifier.AbsoluteBonus);
}
