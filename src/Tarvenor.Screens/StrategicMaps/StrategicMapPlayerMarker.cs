using Tarvenor.Rules;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Marks the city of the player or of an ally. The leader of the alliance wears a crown.</summary>
public sealed class StrategicMapPlayerMarker : StrategicMapPositionMarker
{
    public enum MarkerType { Player, AllianceMember }

    static readonly Vector3[] s_corners = new Vector3[4];

    [Authored] public Text m_playerName;
    [Authored] public Image m_sign;
    /// <summary>The name with its background.</summary>
    [Authored] public CanvasGroup m_label;

    /// <summary>Where the name lies on the screen, whether it is visible or not.</summary>
    public Rect NameArea => AreaOf(m_label.SceneObject);
    public Rect SignArea => AreaOf(SceneObject);

    public void Show(UiPlayerInfo player, MarkerType type)
    {
        m_playerName.Value = ForeignText.Clean(string.IsNullOrEmpty(player.allianceTag) ? player.name ?? "" : $"[{player.allianceTag}] {player.name}");
        m_sign.Color = Theme.Of(type == MarkerType.Player ? Relation.Own : Relation.Ally);
        m_sign.Sprite = Art.Of(player.allianceRank == UiAllianceRank.Leader ? Sign.Crown : Sign.House);
    }

    static Rect AreaOf(SceneObject part)
    {
        part.Rect!.WorldCorners(s_corners);
        return Rect.FromMinMax(new(s_corners[0].X, s_corners[0].Y), new(s_corners[2].X, s_corners[2].Y));
    }
}
