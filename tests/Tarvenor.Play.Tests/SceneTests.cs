/*
 * Loads each scene that a builder in the game assemblies declares, alone in a fresh rig, and draws
 * it. The names are gathered by reflection and feed a theory, so a new builder gets its test case
 * without a change here.
 */
using System.Reflection;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Ui.Screens.Leaderboards;

namespace Tarvenor.Play.Tests;

/// <summary>Opens every scene separately.</summary>
public sealed class SceneTests
{
    /// <summary>
    /// Types without the attribute give null, which OfType drops. The ordinal order does not depend
    /// on the culture of the machine.
    /// </summary>
    public static IEnumerable<string> AllScenes =>
        GameAssemblies.All.SelectMany(assembly => assembly.GetTypes())
            .Select(type => type.GetCustomAttribute<SceneBuilderAttribute>()?.Name)
            .OfType<string>()
            .Order(StringComparer.Ordinal);

    public static TheoryData<string> Names => [.. AllScenes];

    [Theory]
    [MemberData(nameof(Names))]
    public void Opens_and_is_drawn_without_an_error(string name)
    {
        // The random name keeps test runs from sharing a file. The picture is not compared, only
        // drawn and deleted.
        string file = Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid():N}.png");
        using var rig = new TestRig(320, 180).With(GameAssemblies.All);
        AssetBundleHelper.LoadAllNow();
        var load = rig.Load(name);
        Assert.Null(load.Error);
        rig.Step(3);
        rig.Picture(file);
        File.Delete(file);
    }

    /// <summary>The dialog asks for the ranks before its list listens, and the gallery answers at once.</summary>
    [Fact]
    public void Ranking_in_the_gallery_has_rows()
    {
        using var rig = new TestRig().With(GameAssemblies.All);
        rig.Load("Dialog.Leaderboards");
        rig.Step(60);
        Assert.NotEqual(0, rig.FindAll<UiLeaderboardsList>().Single().GetEntryCount());
    }
}
