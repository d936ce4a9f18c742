/*
 * Holds the receiver of reinforcements, written as a whole by Set and emptied by Reset, with
 * IsValid telling the two states apart.
 */
using Tarvenor.Core;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The ally to whose city the player sends troops.</summary>
public sealed record UiReinforcementsSelectionData
{
    public int PlayerId { get; private set; }
    public int PlayerAvatarId { get; private set; }
    public int PlayerLevel { get; private set; }
    public long CityId { get; private set; }
    public IntVector2 CityPosition { get; private set; }
    public string? PlayerName { get; private set; }
    public string? AllianceTag { get; private set; }

    public bool IsValid => PlayerId > 0;

    public void Set(int playerId, long cityId, IntVector2 cityPosition, string? playerName, string? allianceTag, int playerAvatarId, int playerLevel)
    {
        PlayerId = playerId;
        PlayerName = playerName;
        AllianceTag = allianceTag;
        PlayerAvatarId = playerAvatarId;
        PlayerLevel = playerLevel;
        (CityId, CityPosition) = (cityId, cityPosition);
    }

    /// <summary>
    /// The player id -1 makes IsValid false. Avatar and level are passed back to Set unchanged, so
    /// they outlive a reset and describe the selected ally only while IsValid is true.
    /// </summary>
    public void Reset() => Set(-1, -1, UiSelectionModel.s_unselectedMapPosition, null, null, PlayerAvatarId, PlayerLevel);
}
