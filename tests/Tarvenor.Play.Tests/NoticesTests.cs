/*
 * Compares the packages in the built game's dependency list with the lines of the notices file,
 * and fails for a package that has no line.
 */
using System.Text.Json;

namespace Tarvenor.Play.Tests;

/// <summary>Licences ask for their text in every published copy of the game.</summary>
public sealed class NoticesTests
{
    [Fact]
    public void Each_library_of_the_game_has_its_licence_in_the_notices()
    {
        using var built = JsonDocument.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Tarvenor.Game.deps.json")));
        // A key joins name and version with a slash; the name before it must equal a whole line.
        var libraries = built.RootElement.GetProperty("libraries").EnumerateObject()
            .Where(library => library.Value.GetProperty("type").GetString() == "package")
            .Select(library => library.Name.Split('/')[0]);
        var notices = File.ReadLines(Path.Combine(AppContext.BaseDirectory, "THIRD-PARTY-NOTICES.txt"));
        Assert.Empty(libraries.Except(notices));
    }
}
