/*
 * Checks how one message from the server changes the list of active missions and which signals
 * follow. Each case starts with the open mission "build", then pushes a second message and
 * compares the journal and the number of missions left.
 */
using Tarvenor.Model.Missions;
using Tarvenor.Net;

namespace Tarvenor.Client.Tests.Model;

public class MissionsTests
{
    const Resp.MissionState OPEN = Resp.MissionState.OPEN, CLAIMABLE = Resp.MissionState.CLAIMABLE, CLAIMED = Resp.MissionState.CLAIMED;

    /// <summary>The server's message about a mission that was open.</summary>
    [Theory]
    [InlineData("build", OPEN, ServerActionType.SAVE, "changed", 1)]
    [InlineData("build", CLAIMABLE, ServerActionType.SAVE, "CLAIMABLE after OPEN, changed", 1)]
    [InlineData("build", CLAIMED, ServerActionType.SAVE, "changed", 0)]
    [InlineData("build", OPEN, ServerActionType.DELETE, "changed", 0)]
    [InlineData("train", CLAIMABLE, ServerActionType.SAVE, "CLAIMABLE after CLAIMABLE, changed", 2)]
    [InlineData("train", CLAIMED, ServerActionType.SAVE, "", 1)]
    public void The_server_moves_missions_on(string id, Resp.MissionState state, ServerActionType action, string told, int left)
    {
        using var rig = new FeatureRig();
        rig.Push<IMissionsService>(new Resp.Mission { id = "build" });
        // The listeners are added after the first push, so the journal holds only what the second
        // one causes.
        rig.Get<MissionStateChangedSignal>().AddListener((mission, before) => rig.Journal.Add($"{mission.state} after {before}"));
        rig.Get<MissionsModelChangedSignal>().AddListener(() => rig.Journal.Add("changed"));
        rig.Push<IMissionsService>(new Resp.Mission { id = id, state = state }, action);
        Assert.Equal(told, string.Join(", ", rig.Journal));
        Assert.Equal(left, rig.Get<MissionsModel>().GetActiveMissions().Count);
    }
}
