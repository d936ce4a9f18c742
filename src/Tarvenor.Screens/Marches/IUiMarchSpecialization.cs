using Tarvenor.Core;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// What a row shows of a march. Each kind of march has its own source for it.
public interface IUiMarchSpecialization
{
    long MarchId { get; }
    /// 0 for a march without a rally.
    long RallyId => 0;
    /// The march that the camera follows.
    long GoToMarchId => MarchId;
    UiMarchType MarchType { get; }
    WmMarchType WmMarchType { get; }

    /// Enemies are on their way to the player or to this march.
    bool IsAttentionNeeded => false;

    UiMarchesColorStyle Style { get; }
    string Headline { get; }
    /// Null hides them.
    string? Troops { get; }
    UiMarchesDestinationLabel DestinationLabel { get; }
    string DestinationName { get; }
    /// The tile to which the row's link leads; null for none.
    IntVector2? DestinationCoordinates { get; }
    /// Where the march is looked for; invalid if nobody knows.
    IntVector2 GetMarchCoords();
    /// Shows what the march gathers or does at its target. Returns false if it does neither.
    bool SetResourceIcon(UiIcon icon) => false;

    /// Null hides the progress bar.
    MarchProgress? GetProgress();
    /// 0..1, asked in each frame.
    float GetDurationProgress();

    /// Null if the player may not know, an empty list if there is nothing.
    IReadOnlyList<Resp.Reward>? GetDetailedLoot() => null;
    IReadOnlyList<MarchTroops>? GetDetailedTroops() => null;
    IReadOnlyList<MarchTroops>? GetInjuredTroops() => null;
    IReadOnlyList<MarchGuardian>? GetGuardians() => null;
}
