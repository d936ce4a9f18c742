using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>A guardian's card, which leads to the guardian dialog.</summary>
public sealed class UiGuardianOverviewEntry : UiListEntry
{
    [Authored] public UiButton m_button;
    [Authored] public UiGuardianImage m_guardian;
    /// <summary>A glow around the card of the city guardian.</summary>
    [Authored] public SceneObject m_cityGuardianBuff;
    /// <summary>An effect on the card of a guardian whose material is complete.</summary>
    [Authored] public SceneObject m_reflectivePortrait;

    public string Guardian { get; private set; } = "";

    public void Init(string guardianId, int ownerId)
    {
        Guardian = guardianId;
        var guardians = Data.GuardianDataProvider;
        long id = guardians.GetUniqueId(guardianId, ownerId);
        bool isAvailable = IsAvailable(guardians.GetState(id));
        m_guardian.Apply(guardianId, ownerId);
        m_cityGuardianBuff.SetActive(isAvailable && guardians.IsOwnCityGuardian(guardianId));
        m_reflectivePortrait.SetActive(isAvailable && guardians.CanSummonOrEvolve(guardianId, id));
    }

    public static bool IsAvailable(UiGuardianState state) => !state.IsHeld();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(_ => GuardianScreen.Open(Guardian));
    }
}
