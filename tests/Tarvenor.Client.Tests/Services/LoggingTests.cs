// Log levels below errors are compiled conditionally, and must be tested in every build.
#define DEBUG
using System.Net;
using System.Net.Sockets;
using System.Reflection;
using System.Text;
using Tarvenor.Engine.Testing;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Native;
using Tarvenor.Services.Logging.Sinks;
using Tarvenor.Services.Logging.Tags;
using static Tarvenor.Services.Logging.Tags.CoreLoggerTvTags;

namespace Tarvenor.Client.Tests.Services;

/// <summary>
/// Most tests add a handler to the static CoreLogger, log something and compare what arrives at the
/// engine's log, which Note records.
/// </summary>
public sealed class LoggingTests : IDisposable
{
    readonly TestRig m_rig = new TestRig().With(GameAssemblies.All);
    /// <summary>
    /// The formats are kept as they were passed, with colour tags and doubled braces. The lines
    /// hold the level and the readable text.
    /// </summary>
    readonly List<string> m_formats = [], m_lines = [];

    public LoggingTests() => EngineLog.Written += Note;

    public void Dispose()
    {
        // The event is static and would otherwise keep calling this finished test.
        EngineLog.Written -= Note;
        m_rig.Dispose();
    }

    void Note(LogLevel level, object? source, string format, object?[] values)
    {
        m_lines.Add($"{level} {EngineLog.Read(format, values).Text}");
        m_formats.Add(format);
    }

    /// <summary>
    /// Settings that know a single tag, City in red, with the level switches of the given entry.
    /// Other tags have no entry and stay silent.
    /// </summary>
    static CoreLoggerSettings Only(TagSettings tag) =>
        new() { LoggerCategories = [new() { CategoryName = "Tarvenor", TagSettingsEntries = [tag with { TagName = "City", Color = new(1, 0, 0) }] }] };

    [Fact]
    public void A_sink_hears_its_levels_once_until_it_is_removed()
    {
        // Two objects of one type: the second is turned away, so an error is heard once.
        ErrorsOnly first = new(), second = new();
        Assert.Equal((true, false), (CoreLogger.AddHandler(first), CoreLogger.AddHandler(second)));
        CoreLogger.Warning(Tarvenor_City, "unheard");
        CoreLogger.ErrorFormat(Tarvenor_City, null, "heard");
        // The type is registered for errors only, so there is nothing to remove at the warning
        // level.
        Assert.False(CoreLogger.RemoveHandler<ICoreLoggerHandlerWarning>(typeof(ErrorsOnly)));
        // Removal goes by object, not by type: the refused second one gives false and leaves the
        // first in place.
        Assert.Equal((true, false), (CoreLogger.RemoveHandler(second), CoreLogger.RemoveHandler(first)));
        CoreLogger.Error(Tarvenor_City, "late");
        Assert.Equal(["heard"], first.Concat(second));
    }

    [Fact]
    public void The_console_gets_coloured_lines_and_a_broken_format_fails_nobody()
    {
        CoreLogger.AddHandler(new CoreLoggerVexelHandler(EngineLog.Handler, Only(new() { Log = true, Error = true })));
        // The message becomes part of a format, so its braces are doubled on the way and read as
        // single ones again in the finished line.
        CoreLogger.Error(Tarvenor_City, "a{b}");
        // A null message is written as the word "Null".
        CoreLogger.Log(Tarvenor_City, null);
        CoreLogger.LogFormat(Tarvenor_City, null, "{0} farms", 3);
        CoreLogger.Warning(Tarvenor_City, "level off");
        // The level is on, but the settings have no entry for Chat.
        CoreLogger.Error(Tarvenor_Chat, "tag missing");
        // The format asks for a value that is not given. The caller gets no exception, and an
        // error line about the failed call is logged instead.
        CoreLogger.LogFormat(Tarvenor_City, null, "{0}");
        Assert.Equal("<color=#FF0000FF>[Tarvenor][City] a{{b}}</color>", m_formats[0]);
        // Leaves out the last line, the report on the broken format, which is compared separately
        // by its beginning.
        Assert.Equal(["Error [Tarvenor][City] a{b}", "Info [Tarvenor][City] Null", "Info [Tarvenor][City] 3 farms"], m_lines[..^1]);
        Assert.StartsWith("Error Error logging [LogFormat] message my Tag [Tarvenor_City] and Message {0}.\n", m_lines[^1]);
    }

    [Theory]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    [InlineData(false, false, true)]
    public void Each_sink_has_another_switch_for_exceptions(bool error, bool warning, bool exception)
    {
        // The Error switch governs exceptions in the engine's log, Warning those in the file and
        // Exception those on the command line. Each row turns on one switch and expects output in
        // that place only.
        var settings = Only(new() { Error = error, Warning = warning, Exception = exception });
        CoreLogger.AddHandler(new CoreLoggerVexelHandler(EngineLog.Handler, settings));
        CoreLogger.AddHandler(new CoreFileLoggerHandler(Device.DataFolder, "log.txt", settings));
        CoreLogger.AddHandler(new CoreCommandLineLoggerHandler(settings.LoggerCategories, showTimeStamp: false));
        TextWriter before = Console.Out, output = new StringWriter();
        // Console output belongs to the whole process, so it is redirected just for the one call
        // and then put back.
        Console.SetOut(output);
        CoreLogger.Exception(Tarvenor_City, new IOException("a{b}"));
        Console.SetOut(before);
        string file = Path.Combine(Device.DataFolder, "log.txt");
        // RemoveAll returns how many it found, and takes the expected exception off the rig's list
        // at the same time.
        Assert.Equal(error ? 1 : 0, m_rig.Errors.RemoveAll(e => e is IOException));
        // With the switch off the file may not exist at all, which counts as empty.
        Assert.Equal(warning ? "[EXCEPTION]  [Tarvenor][City] a{b}" : "", File.Exists(file) ? File.ReadAllText(file).TrimEnd() : "");
        Assert.Equal(exception ? "[EXCEPTION][Tarvenor][City] a{b}" : "", output.ToString()!.TrimEnd());
    }

    [Fact]
    public void Datagrams_go_to_this_machine_only()
    {
        // The constructor itself refuses an address of another machine, before anything is sent.
        Assert.Throws<ArgumentException>(() => new CoreLoggerUdpHandler("192.0.2.1", 9));
        // Port 0 lets the system choose a free port, which the sink reads back below. The timeout
        // turns a lost datagram into a failure instead of an endless wait.
        using var viewer = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0)) { Client = { ReceiveTimeout = 30_000 } };
        using var sink = new CoreLoggerUdpHandler("127.0.0.1", ((IPEndPoint)viewer.Client.LocalEndPoint!).Port);
        // Any enum can be a tag. For one without the logger's naming, the value becomes the
        // category and the type name the tag.
        sink.VerboseFormat(DayOfWeek.Monday, null, "{0}|b", ["a"]);
        IPEndPoint? from = null;
        Assert.StartsWith("[Level]:verbose|[Category]:Monday|[Tag]:System.DayOfWeek|[Color]:RGBA(1.000, 1.000, 1.000, 1.000)|[Content]:a|b|[Stacktrace]:",
            Encoding.UTF8.GetString(viewer.Receive(ref from)));
    }

    [Fact]
    public void Redirected_entries_of_the_engine_come_once_with_their_tag()
    {
        CoreLoggerVexelRedirect.Enable();
        // The second call must not add another redirection, or the warning below would come twice.
        CoreLoggerVexelRedirect.Enable();
        EngineLog.Write(LogLevel.Warning, null, "no {0}", "sound");
        // This entry lacks its value and adds no line, so only the warning is expected.
        EngineLog.Write(LogLevel.Error, null, "broken {0}");
        Assert.Equal(["Warning [Vexel][Debug] no sound"], m_lines);
    }

    [Fact]
    public void The_settings_of_the_game_let_the_errors_of_every_tag_through()
    {
        // Without settings of its own the handler uses those of the game, which are what is tested
        // here.
        CoreLogger.AddHandler(new CoreLoggerVexelHandler(EngineLog.Handler));
        // Finds the tag enums by their attribute, so a new tag is covered without a change here.
        var tags = typeof(CoreLogger).Assembly.GetTypes().Where(t => t.IsDefined(typeof(LoggerTagAttribute)))
            .SelectMany(t => Enum.GetValues(t).Cast<Enum>()).ToList();
        tags.ForEach(tag => CoreLogger.Error(tag, "x"));
        // Underscores separate the parts: Tarvenor_City is written as [Tarvenor][City].
        Assert.Equal(tags.Select(tag => $"Error [{tag.ToString().Replace("_", "][")}] x"), m_lines);
    }

    [Fact]
    public void Each_group_of_the_game_has_its_tag_and_all_else_is_general()
    {
        CoreLogger.AddHandler(new CoreLoggerVexelHandler(EngineLog.Handler));
        // The combined group at the end matches no single tag, so it must fall back to General
        // like a group without a tag.
        Logger.FilterGroup[] groups = [.. Enum.GetValues<Logger.FilterGroup>(), Logger.FilterGroup.City | Logger.FilterGroup.Chat];
        foreach (var group in groups) Logger.Warning(this, "x", group);
        // The expected tag is found by name: a group has its own if the enum defines "Tarvenor_"
        // plus the group's name.
        Assert.Equal(groups.Select(g => $"Warning [Tarvenor][{(Enum.IsDefined(typeof(CoreLoggerTvTags), $"Tarvenor_{g}") ? g : "General")}] x"), m_lines);
    }

    /// <summary>
    /// A message consists of a type, a tag and text, separated by bars. With fewer than three parts
    /// it is ignored. Further bars split the text, whose pieces are joined without them, so "a|b"
    /// arrives as "ab". Tag names must match in case, and a type that is no tag enum is reported as
    /// not found.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("TAGS|Tarvenor_City", "")]
    [InlineData("TAGS|Tarvenor_City|a|b", "^Error .Tarvenor..City. ab$")]
    [InlineData("TAGS|tarvenor_city|a", "^Warning .NativeLogger. Could not parse: ")]
    [InlineData("System.String|Empty|a", "^Warning .NativeLogger. Could not find type: System.String$")]
    public void Native_messages(string message, string line)
    {
        CoreLogger.AddHandler(new CoreLoggerVexelHandler(EngineLog.Handler));
        // The full type name is no constant and cannot stand in an attribute, so the rows say TAGS
        // and it is put in here.
        new SceneObject("bridge").Add<CoreLoggerNativeBridge>().Native_CoreLogger_Error(message.Replace("TAGS", typeof(CoreLoggerTvTags).FullName));
        if (line == "") Assert.Empty(m_lines);
        else Assert.Matches(line, Assert.Single(m_lines));
    }

    /// <summary>
    /// A list of what it has heard. It implements the error interface alone, so warnings do not
    /// reach it, and it keeps a format as it came, without filling in values.
    /// </summary>
    sealed class ErrorsOnly : List<string>, ICoreLoggerHandlerError
    {
        public void Error(Enum tag, object? message, object? context) => Add($"{message}");
        public void ErrorFormat(Enum tag, object? context, string message, object?[] args) => Add(message);
    }
}
