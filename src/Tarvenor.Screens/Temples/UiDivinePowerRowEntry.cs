/*
 * Draws a power's tile, both in the scrolling tree and in the detail column. Set does the full
 * redraw from the power's state, and OnFrame only advances the bar of a tile that was in research
 * at the last Set. Tiles in the tree are reused for other powers while scrolling, so Set has to
 * overwrite whatever the previous power left behind.
 */
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>The tile of one power: its picture, its level, a lock if it cannot be researched yet, and a bar while it is being researched.</summary>
public sealed class UiDivinePowerRowEntry : UiView
{
    /// <summary>
    /// Remembered from the last Set, so idle tiles do not query the provider each frame.
    /// </summary>
    bool m_inResearch;

    [Authored] public PowerPart m_look;
    [Authored] public UiIcon m_icon;
    /// <summary>Null in the tile of the detail column.</summary>
    [Authored] public Text? m_name;
    [Authored] public UiButton? m_button;
    /// <summary>Markers of alliance powers.</summary>
    [Authored] public SceneObject m_favoriteIndicator, m_fullyDonatedIndicator;

    public string DivinePowerId { get; private set; } = "";

    public void Set(string id, bool selected)
    {
        // Compared before the id is stored, so that the picture is only set again for a different
        // power.
        if (id != DivinePowerId) m_icon.SetDivinePower(id);
        DivinePowerId = id;
        var powers = Data.DivinePowersDataProvider;
        var group = powers.GetGroup(id);
        var state = powers.GetDivinePowerState(id, group);
        // A missing level always locks the tile. A missing dependency does so only before the
        // first level: a power at level 0 stays open, one at -1 is locked.
        bool isLocked = state.HasFlag(DivinePowerState.LockedByLevel) || state.HasFlag(DivinePowerState.LockedByDependency) && powers.GetLevel(id) < 0;

        m_inResearch = state.HasFlag(DivinePowerState.InResearch);
        m_look.Chosen = selected;
        m_look.Closed = isLocked;
        // Null is passed for an idle power, as a reused tile may still have a bar.
        m_look.ShowProgress(m_inResearch ? powers.GetProgress(id) : null);
        ShowLevel(group, state, isLocked);
        // In the detail column m_name is null, and the assignment is skipped together with its
        // right-hand side.
        m_name?.Value = UiTextTools.GetDivinePowerName(id);
        m_name?.Color = isLocked ? Theme.Mist400 : state.HasFlag(DivinePowerState.Finished) ? Theme.Gold400 : Theme.Sand100;
        m_fullyDonatedIndicator.SetActive(state.HasFlag(DivinePowerState.DonationFinished) && !m_inResearch);
        // Gives way to the marker for complete donations, so the two are never on together.
        m_favoriteIndicator.SetActive(!state.HasFlag(DivinePowerState.DonationFinished) && powers.IsFavourite(id));
    }

    protected override void OnFrame()
    {
        if (m_inResearch) m_look.ShowProgress(Data.DivinePowersDataProvider.GetProgress(DivinePowerId));
    }

    /// <summary>A power that waits for its temple names the level that it needs instead of its own.</summary>
    void ShowLevel(UiDivinePowerGroup group, DivinePowerState state, bool isLocked)
    {
        var powers = Data.DivinePowersDataProvider;
        bool waitsForLevel = state.HasFlag(DivinePowerState.LockedByLevel);
        // Locked takes precedence over finished, as it does for the name.
        var color = isLocked ? Theme.Mist400 : state.HasFlag(DivinePowerState.Finished) ? Theme.Gold400 : Theme.Sky;
        string text = waitsForLevel
            ? UiTextTools.Fill(group.IsOfAlliance() ? "base.temple.needs_alliance_level" : "base.temple.needs_temple_level",
                powers.GetRequiredLevel(DivinePowerId))
            : UiTextTools.FormatXofY(powers.GetLevel(DivinePowerId) + 1, powers.GetMaxLevel(DivinePowerId));
        m_look.Level.Show(text, color);
        // Comes after Show, which received the same colour: the label turns to sand in the normal
        // case and keeps the grey or gold otherwise.
        m_look.Level.Label.Color = color == Theme.Sky ? Theme.Sand100 : color;
    }
}
