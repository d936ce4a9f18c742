using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Buildings;

/// Asks for the trade fee as it would be with another bonus of the marketplace.
sealed class TradeFeeModifierExtension : IModifierExtension
{
    bool m_isRelative;
    float m_value;

    public void SetBonusValue(bool isRelative, float value) => (m_isRelative, m_value) = (isRelative, value);

    public bool ShouldIgnore(long marchId, UiModifierSource source) => source == UiModifierSource.Building;

    public void Modify(ILayerConverter layers, ref ModifierDataAccumulationLayers sum) =>
        sum.Accumulate(layers.FromTarget(UiModifierTarget.TradeFee), m_isRelative ? 0 : m_value, m_isRelative ? m_value : 0);
}
