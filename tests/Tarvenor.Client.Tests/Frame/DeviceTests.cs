/*
 * Checks that the device id is kept in the data folder, and that name and version are read from a
 * system description. Each call of IdOfOneRun builds a new rig on the same temporary folder, which
 * acts like a restart of the game. The folder is deleted after each test.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;

namespace Tarvenor.Client.Tests.Frame;

public sealed class DeviceTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-device-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    string IdOfOneRun()
    {
        using var rig = new TestRig(dataFolder: _folder);
        string id = DeviceId.GetDeviceId();
        Assert.Equal(id, DeviceId.GetDeviceId());
        // A run that cannot keep its id may log errors. They are expected here and dropped before
        // the rig goes.
        rig.Errors.Clear();
        return id;
    }

    [Fact]
    public void The_id_outlives_the_run_where_it_can_be_kept()
    {
        string file = Path.Combine(_folder, "TV.UUID"), first = IdOfOneRun();
        Assert.Equal(first, IdOfOneRun());

        // A blank file does not count as an id, so a new one is made.
        File.WriteAllText(file, "\n");
        Assert.True(Guid.TryParse(IdOfOneRun(), out _));

        File.Delete(file);
        // A folder with the file's name blocks reading and writing, so each run ends up with an id
        // of its own.
        Directory.CreateDirectory(file);
        Assert.NotEqual(IdOfOneRun(), IdOfOneRun());
    }

    /// <summary>
    /// Without a recognised version the whole text is the answer, as for Ubuntu, whose number has
    /// two parts.
    /// </summary>
    [Theory]
    [InlineData("Microsoft Windows 10.0.22631 x64", "Microsoft", "10.0.22631")]
    [InlineData("Ubuntu 24.04", "Ubuntu", "Ubuntu 24.04")]
    [InlineData("Unknown", "Unknown", "Unknown")]
    public void Name_and_version_of_the_system(string text, string name, string version) =>
        Assert.Equal((name, version), (DeviceInfo.NameIn(text), DeviceInfo.VersionIn(text)));
}
