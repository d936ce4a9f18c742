using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>Asks for the trade fee as it would be with another bonus of the marketplace.</summary>
sealed class TradeFeeModifierExtension : IModifierExtension
{
    public float RelativeBonus { get; private set; }
    public float AbsoluteBonus { get; private set; }

    public void SetBonusValue(bool isRelative, float value) => (RelativeBonus, AbsoluteBonus) = isRelative ? (value, 0f) : (0f, value);

    public bool ShouldIgnore(long marchId, UiModifierSource source) => source == UiModifierSource.Building;

    public void Modify(ILayerConverter layers, ref ModifierDataAccumulationLayers sum) =>
        sum.Accumulate(layers.FromTarget(UiModifierTarget.TradeFee), AbsoluteBonus, RelativeBonus);
}
