/*
 * Shows a rally's opponent with one of three pictures: an icon, a player's face or a fallback.
 * Each SetData overload and SetNoDetailsYet passes its choice through ShowPicture, which hides the
 * other two pictures and sets the state of the info button, and then fills the texts. One header
 * can therefore switch between kinds of opponent.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>The picture, name and level of a rally's opponent: an apostate, a player or the throne.</summary>
public sealed class UiApostateHeaderBase : Component
{
    [Authored] public Text m_name, m_levelText;
    [Authored] public UiButton m_infoButton;
    [Authored] public UiIcon m_icon;
    [Authored] public SceneObject m_iconFallback;
    [Authored] public FacePart m_playerProfileImage;

    public UiButton InfoButton => m_infoButton;

    public void SetData(string name, int level, string icon)
    {
        SetDetailsAvailable(isPlayer: false);
        m_name.Value = UiTextTools.GetApostateName(name);
        m_levelText.Value = UiTextTools.Fill("base.label.level_x", level);
        m_icon.SetApostate(icon);
        m_icon.ShowKind(UiIcon.DataType.Apostate);          // ends the picture of the throne, which the last rally here may have attacked
    }

    public void SetData(string? allianceTag, string name, int palaceLevel, int avatar)
    {
        SetDetailsAvailable(isPlayer: true);
        m_name.Value = UiTextTools.FormatPlayerName(allianceTag, name);
        m_levelText.Value = UiTextTools.Fill("base.label.level_x", palaceLevel);
        // The number becomes part of a key, so avatar 7 shows "avatar_7".
        m_playerProfileImage.Show($"avatar_{avatar}", Theme.Of(Relation.Hostile));
    }

    /// <summary>For a place, which has no level.</summary>
    public void SetData(string name, Sprite? picture)
    {
        SetDetailsAvailable(isPlayer: false);
        (m_name.Value, m_levelText.Value) = (name, "");
        if (picture != null) m_icon.ShowSprite(picture);
    }

    public void SetNoDetailsYet()
    {
        ShowPicture(m_iconFallback);
        m_name.Value = m_levelText.Value = "";
    }

    /// <summary>
    /// Changes only the picture and the button. The texts keep what they had.
    /// </summary>
    public void SetDetailsAvailable(bool isPlayer) => ShowPicture(isPlayer ? m_playerProfileImage.SceneObject : m_icon.SceneObject);

    /// <summary>
    /// Expects one of the three picture objects. Comparing each with the chosen one leaves just
    /// that one active, whatever was shown before. The info button is disabled only together with
    /// the fallback, when there are no details to open.
    /// </summary>
    void ShowPicture(SceneObject shown)
    {
        m_iconFallback.SetActive(shown == m_iconFallback);
        m_icon.SceneObject.SetActive(shown == m_icon.SceneObject);
        m_playerProfileImage.SceneObject.SetActive(shown == m_playerProfileImage.SceneObject);
        m_infoButton.SetEnabled(shown != m_iconFallback);
    }
}
