using Tarvenor.Rules;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// Marks the city of the player or of an ally. The leader of the alliance wears a crown.
public sealed class StrategicMapPlayerMarker : StrategicMapPositionMarker
{
    public enum MarkerType { Player, AllianceMember }

    [Authored] public Text m_playerName;
    [Authored] public Image m_sign;

    public void Show(UiPlayerInfo player, MarkerType type)
    {
        m_playerName.Value = ForeignText.Clean(string.IsNullOrEmpty(player.allianceTag) ? player.name ?? "" : $"[{player.allianceTag}] {player.name}");
        m_sign.Color = Theme.Of(type == MarkerType.Player ? Relation.Own : Relation.Ally);
        m_sign.Sprite = Art.Of(player.allianceRank == UiAllianceRank.Leader ? Sign.Crown : Sign.House);
    }
}
