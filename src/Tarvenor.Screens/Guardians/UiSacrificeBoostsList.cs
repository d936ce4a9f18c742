using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The boosts that sacrificed guardians have given. It is built once boosts are there, and stays as it is until the last one has expired.</summary>
public sealed class UiSacrificeBoostsList : UiList
{
    /// <summary>Shown while there are no boosts.</summary>
    [Authored] public SceneObject m_infoTxtWrapper;

    bool m_lastSacrificeAvailable;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isAvailable = Data.ModifierDataProvider.IsUnexpiredSacrificeBoostAvailable();
        if (isAvailable == m_lastSacrificeAvailable) return;
        m_lastSacrificeAvailable = isAvailable;
        m_infoTxtWrapper.SetActive(!isAvailable);
        if (isAvailable) Build();
        else Clear();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    /// <summary>A boost with both a relative and an absolute value takes two rows.</summary>
    void Build()
    {
        BeginRefill();
        foreach (var boost in Data.ModifierDataProvider.GetModifierBySource(Shr.ModifierSource.ModifierSource_SACRIFICED_GUARDIAN)
            .OrderBy(boost => boost.expiresAt).ThenBy(boost => boost.appliesTo))
        {
            if (boost.value is not { } value) continue;
            if (!Maths.Approximately(value.factor, 0)) AddRow(boost, isPercentage: true, value.factor);
            if (!Maths.Approximately(value.summand, 0)) AddRow(boost, isPercentage: false, value.summand);
        }
        EndRefill();
    }

    void AddRow(Shr.Modifier boost, bool isPercentage, float value)
    {
        var target = UiEnumHelper.Convert(boost.appliesTo);
        string skill = Data.StartupDataProvider.FindGuardianSkillWithModifierTarget(target, isPercentage);
        ((UiSacrificeBoostEntry)AddEntry()).Init(isPercentage, value, skill, target, boost.expiresAt);
    }
}
