/*
 * Displays one title with its bonuses and its bearer, if it has one. Setup fills every part from
 * the title's data and can be called again for another title. Where the entry has a button and
 * buttons are enabled, a click pushes the TitleInfo overlay with the same title, bonus text and
 * bearer.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>A title, what it gives, and who bears it.</summary>
public sealed class ThroneWarsTitleEntry : UiView
{
    [Authored] public Text m_titleText, m_effectText, m_nameText;
    [Authored] public FacePart m_profileImage;
    /// <summary>Opens the profile of the player with the title. Null where a click on the face does nothing.</summary>
    [Authored] public UiOpenPlayerProfileButton? m_profileButton;
    /// <summary>Opens the title.</summary>
    [Authored] public UiButton? m_titlesTooltipButton;

    /// <summary>The bonuses that the title's data name, in one line.</summary>
    public static string GetTitleEffectInfo(Resp.PlayerTitleData title) => string.Join(", ", title.modifiers.Select(modifier =>
    {
        var target = UiEnumHelper.Convert(modifier.target);
        // A part that the data leave out counts as zero, so a modifier with a factor of 0.1 and no
        // summand is formatted from 0.1 and 0.
        float factor = modifier.values?.factor ?? 0, added = modifier.values?.summand ?? 0;
        return $"{UiTextTools.GetModifierTargetName(target)} {UiTextTools.FormatModifierTargetBonus(factor, added, target, shortFormat: false)}";
    }));

    /// <summary>
    /// The player himself is tested before his alliance, or he would appear as his own ally. A
    /// holder without an alliance is looked up as -1.
    /// </summary>
    static Relation RelationTo(Shr.PlayerInfo holder) =>
        holder.id == Data.PlayerDataProvider.GetId() ? Relation.Own
        : Data.PlayerDataProvider.IsAllied(holder.alliance?.id ?? -1) ? Relation.Ally
        : Relation.Neutral;

    public void Setup(Resp.PlayerTitleData title, Shr.PlayerInfo? holder, bool enableButtons)
    {
        // Kept in a variable because the entry shows it and the overlay receives it too.
        string effect = GetTitleEffectInfo(title);
        m_titleText.Value = UiTextTools.GetPlayerTitle(title.title);
        m_titleText.Color = title.isRuler ? Theme.Gold400 : Theme.Sand100;
        m_effectText.Value = effect;
        m_nameText.Value = holder == null
            ? UiTextTools.Localize("base.thronewars.title_free")
            : UiTextTools.FormatPlayerName(holder.alliance?.tag, holder.name);
        m_profileImage.SceneObject.SetActive(holder != null);
        if (holder != null) m_profileImage.Show($"avatar_{holder.avatar}", Theme.Of(RelationTo(holder)));
        // Without a bearer the id is set to -1, so that no earlier bearer's id stays on the
        // button.
        m_profileButton?.PlayerId = holder?.id ?? -1;
        // The callback captures the values of this call, so it has to be set again whenever the
        // entry gets another title.
        m_titlesTooltipButton?.SetClickCallback(!enableButtons ? null : _ =>
        {
            OverlayStack?.Push(OverlayType.TitleInfo, new UiTitleInfoData(title, effect, holder));
            return true;
        });
    }
}
