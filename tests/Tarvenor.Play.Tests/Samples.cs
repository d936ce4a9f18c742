using System.Runtime.CompilerServices;
using Tarvenor.Gallery.Samples;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Play.Tests;

/// Scenes that are opened alone get the server's definitions, as they do from the program. Without them their lists would be empty.
static class Samples
{
    [ModuleInitializer]
    internal static void UseTheDefinitionsOfTheServer() => SampleWorld.Definitions = static () => StaticDataBuilder.Build(new(1));
}
