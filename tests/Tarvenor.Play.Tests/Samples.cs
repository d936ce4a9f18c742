using System.Runtime.CompilerServices;
using Tarvenor.Gallery.Samples;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Play.Tests;

/// <summary>Provides the server's definitions for scenes that are opened separately, like the program does. Otherwise their lists would be empty.</summary>
static class Samples
{
    [ModuleInitializer]
    internal static void UseTheDefinitionsOfTheServer() => SampleWorld.Definitions = static () => StaticDataBuilder.Build(new(1));
}
