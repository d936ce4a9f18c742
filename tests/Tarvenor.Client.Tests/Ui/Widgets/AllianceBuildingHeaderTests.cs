/*
 * Checks that the header of an alliance building adds "Conquered" for an invaded building just
 * when the player's alliance owns it, and that SetNoDetailsYet clears the texts.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Dungeons;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class AllianceBuildingHeaderTests
{
    [Theory]
    [InlineData(1, "NIL | Citadel, Level 2, Conquered")]
    [InlineData(2, "NIL | Citadel, Level 2")]
    public void Only_the_owners_are_warned_of_an_invasion(int ownAlliance, string texts)
    {
        using var rig = new WidgetRig().WithPlayer();
        WidgetRig.Get<PlayerModel>().PlayerInfo!.alliance = new() { id = ownAlliance };
        var header = rig.Canvas.Line().AllianceBuildingHeader();

        // The building belongs to alliance 1, so the player of alliance 1 sees the warning and the
        // player of alliance 2 does not.
        header.SetData(new() { AllianceId = 1, AllianceTag = "NIL", Level = 2, State = AllianceBuildingState.Invaded });
        rig.Rig.Step(2);
        Assert.Equal(texts, string.Join(", ", rig.Rig.VisibleTexts()));

        header.SetNoDetailsYet();
        rig.Rig.Step(2);
        Assert.Empty(rig.Rig.VisibleTexts());
    }
}
