using Tarvenor.Model.Modifiers;
using Tarvenor.Ui.Framework.Converters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Styles;

/// Shows a value that is boosted in its own colour, with a small sign of who helps: a boost for some time, or the guardian of the city.
public sealed class UiBoostStyleBehaviour : UiServerDrivenView
{
    /// The value whose boosts count, or the source that somebody else has found. At most one of them is set.
    UiModifierTarget m_boostTarget;
    UiModifierSource m_forcedBoostSource;

    [Authored] public Text m_value;
    [Authored] public Image m_indicator;
    [Authored] public UiStyle m_styleUnBoosted = AmountStyles.Plain;

    public void SetBoostTarget(UiModifierTarget target) => Set(target, UiModifierSource.Invalid);
    /// `Invalid` for a value that nothing boosts.
    public void ForceBoostSource(UiModifierSource source) => Set(UiModifierTarget.Invalid, source);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var source = m_boostTarget != UiModifierTarget.Invalid ? Data.ModifierDataProvider.GetActiveModifierBoostSource(m_boostTarget) : m_forcedBoostSource;
        bool isTemporal = ModifierDataModel.IsTemporalBoostSource(UiEnumHelper.Convert(source)), isGuardian = source == UiModifierSource.CityGuardian;
        var style = isGuardian ? AmountStyles.BoostedByGuardian : isTemporal ? AmountStyles.Boosted : m_styleUnBoosted;
        style.ApplyTo(m_value);
        style.ApplyTo(m_indicator);
        m_indicator.Sprite = Art.Of(isGuardian ? Sign.Lotus : Sign.Bolt);
        m_indicator.SceneObject.SetActive(isGuardian || isTemporal);
    }

    void Set(UiModifierTarget target, UiModifierSource source)
    {
        if ((target, source) == (m_boostTarget, m_forcedBoostSource)) return;
        (m_boostTarget, m_forcedBoostSource) = (target, source);
        UpdateEventType(target != UiModifierTarget.Invalid ? UiLogicEventType.ModifiersData : UiLogicEventType.None);
        NotifyDirty();
    }
}
