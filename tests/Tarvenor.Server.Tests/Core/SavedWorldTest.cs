using Microsoft.Data.Sqlite;

namespace Tarvenor.Server.Tests.Core;

/// <summary>Base class for tests that load a world from an earlier version, at the time at which it was saved.
/// If such a test fails, the code needs an upgrade step. Do not change the saved world.</summary>
public abstract class SavedWorldTest(string file, long savedAt) : ServerTest
{
    public override async ValueTask InitializeAsync()
    {
        using (var database = new SqliteConnection($"Data Source={Path.Combine(Folder, "world.db")};Pooling=False"))
        {
            database.Open();
            using var command = database.CreateCommand();
            command.CommandText = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Core", "SavedWorlds", file));
            command.ExecuteNonQuery();
        }
        Clock.Advance(savedAt - START);
        await base.InitializeAsync();
        Assert.Equal(0, await Player.LogIn());
    }
}
