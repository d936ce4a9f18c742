using Tarvenor.Gallery.Samples.Alliances;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Gallery.Screens;

/// <summary>The wars of the alliance: rallies in a dungeon, on a city and against the throne, and the fight for a building.</summary>
[SceneBuilder("Dialog.Alliances.Rallies")]
class RalliesSample(AllianceSubScreenType page, long rally) : AllianceSample(page, leads: false)
{
    public RalliesSample() : this(AllianceSubScreenType.AllianceRally, rally: -1) { }

    protected override void Choose()
    {
        base.Choose();
        SampleRallies.Call(Context.Root!.Binder);
        UiView.SelectionModel.RallySelectionData.SelectedRallyId = rally;
    }
}

[SceneBuilder("Dialog.Alliances.NoRally")]
sealed class NoRallySample() : AllianceSample(AllianceSubScreenType.AllianceRally, leads: false);

/// <summary>A rally that the player has joined.</summary>
[SceneBuilder("Dialog.Alliances.Rally")]
sealed class JoinedRallySample() : RalliesSample(AllianceSubScreenType.AllianceRallyDetail, SampleRallies.JOINED);

[SceneBuilder("Dialog.Alliances.Rally.Own")]
sealed class OwnRallySample() : RalliesSample(AllianceSubScreenType.AllianceRallyDetail, SampleRallies.OWN);

[SceneBuilder("Dialog.Alliances.Rally.Marching")]
sealed class MarchingRallySample() : RalliesSample(AllianceSubScreenType.AllianceRallyDetail, SampleRallies.MARCHING);

[SceneBuilder("Dialog.Alliances.Rally.Throne")]
sealed class ThroneRallySample() : RalliesSample(AllianceSubScreenType.AllianceRallyDetail, SampleRallies.THRONE);
