/*
 * Shows one offered ceremony and starts it through CeremonyOrders. SetCeremonyId stores the id and
 * chooses the buttons: the free one alone, or the instant one beside either the start button or
 * the bare duration. The click handlers are registered once and read m_ceremonyId when clicked, so
 * a row that is filled again acts on its new ceremony.
 */
using Tarvenor.Model.Ceremonies;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Ceremonies;

/// <summary>A ceremony on offer. One that is no longer than the player's free time is started and collected in one step.</summary>
public sealed class UiCeremoniesEntry : UiListEntry
{
    long m_ceremonyId = -1;

    [Inject] public CeremonyOrders Orders { get; set; }

    [Authored] public CeremonyHead m_head;
    [Authored] public UiInstantButton m_btInstant;
    [Authored] public UiBuyButton m_btStart;
    [Authored] public UiButton m_btAutoClaim;
    /// <summary>Takes the start button's place while another ceremony is under way.</summary>
    [Authored] public Text m_duration;

    public void SetCeremonyId(long id)
    {
        var ceremonies = Data.CeremoniesDataProvider;
        int seconds = ceremonies.GetDurationSecs(id);
        // The limit is inclusive: with 300 free seconds, a ceremony of 300 seconds is free and one
        // of 301 is not.
        bool isFree = seconds <= ceremonies.GetFreeSpeedUpTime(), canStart = ceremonies.GetRestriction(id) == UiCeremonyRestriction.None;
        m_ceremonyId = id;
        m_head.Show(id);

        m_btAutoClaim.SceneObject.SetActive(isFree);
        m_btInstant.SceneObject.SetActive(!isFree);
        m_btStart.SceneObject.SetActive(!isFree && canStart);
        m_duration.SceneObject.SetActive(!isFree && !canStart);
        m_btInstant.SetCost(0, seconds, includeRequiredResources: true);
        m_btStart.SetDuration(seconds);
        // Copies the text that SetDuration has just written, so it must come after that call.
        m_duration.Value = m_btStart.m_look.Price!.Value;
        foreach (var button in new[] { m_btAutoClaim, m_btInstant.m_button, m_btStart.m_button }) button.SetOrder(CeremonyOrders.KeyOf(id));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btStart.SetClickCallback(_ => Orders.Start(m_ceremonyId, ankhs: 0, static () => GameSounds.Play(GameSound.Chime)));
        m_btInstant.SetSuccessClickCallback(_ => Collect(m_btInstant.GetTotalCost()),
            () => UiTextTools.DescribeInstantWork(UiTextTools.GetCeremonyName(Data.CeremoniesDataProvider.GetLocaKey(m_ceremonyId))));
        m_btAutoClaim.SetClickCallback(_ => Collect(ankhs: 0));
    }

    bool Collect(int ankhs)
    {
        // Copied because the row may show another ceremony by the time the callback runs, and the
        // worship must be that of the one started here.
        long id = m_ceremonyId;
        return Orders.Start(id, ankhs, () => m_head.FlyWorship(id));
    }
}
