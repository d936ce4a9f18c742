using Tarvenor.Engine.Testing;
using Tarvenor.Services.Logging.Native;
using Tarvenor.Services.Modules;

namespace Tarvenor.Client.Tests.Services;

public sealed class ModularityTests : IDisposable
{
    static readonly List<string> s_steps = [];

    readonly TestRig m_rig = new();

    public ModularityTests()
    {
        s_steps.Clear();
        EngineLog.Written += Note;
    }

    static ModularityService Modules => ModularityService.Instance;

    public void Dispose()
    {
        EngineLog.Written -= Note;
        m_rig.Dispose();
    }

    static void Note(LogLevel level, object? source, string format, object?[] values) => s_steps.Add(string.Format(format, values));
    static string Failure(Action action) => Assert.Throws<ModularityException>(action).Message;

    [Fact]
    public void What_modules_need_comes_layer_by_layer_and_once()
    {
        Modules.OnReady += () => s_steps.Add("ready");
        var first = Modules.Install<A>();
        Assert.Same(first, Modules.Install(new A()));
        Modules.Initialize();
        Assert.Equal("+A +A +B +C +D ?A ?B ?C ?D ready", string.Join(' ', s_steps));
        Assert.True(Modules.IsReady && Modules.Contains<D>());
    }

    [Fact]
    public void After_one_module_has_gone_the_others_are_still_torn_down()
    {
        var old = Modules;
        old.Install<A>();
        old.Initialize();
        s_steps.Clear();
        old.Uninstall<B>();
        old.TearDown();
        Assert.Equal("-B -A -C -D", string.Join(' ', s_steps));
        Assert.False(old.ModularityGO.Exists() || Modules.IsReady || Modules.Contains<A>());
    }

    [Fact]
    public void Failures_name_the_class_and_leave_the_registry_unready()
    {
        Assert.Equal("No module installed.", Failure(Modules.Initialize));
        Assert.Equal($"No Module of type {typeof(A).FullName} was found.", Failure(() => Modules.Uninstall<A>()));
        Assert.Equal("The type System.Object is not an IModule.", Failure(() => Modules.Install(typeof(object))));
        Assert.Contains("extend Scenelet", Failure(() => Modules.Install(typeof(CoreLoggerNativeBridge))));
        Assert.Equal("The module version file (nowhere) was not found", Failure(() => _ = new Unversioned()));
        Modules.Install<Careless>();
        Assert.Equal($"No module of this {typeof(D).FullName} type installed.", Failure(Modules.Initialize));
        Assert.False(Modules.IsReady);
    }

    [Fact]
    public void An_older_module_is_installed_with_a_warning_and_its_storage_stays()
    {
        Modules.Install<Careless>();
        Modules.Configurator.ModuleGetter = new ModuleStorage();
        Assert.True(Modules.Contains<Careless>());
        Assert.EndsWith(": Sarvik instead of Tolmere.", s_steps[0]);
        Assert.Equal("Module were already installed", s_steps[1]);
    }

    [Fact]
    public void The_module_of_the_log_has_its_version_and_its_place()
    {
        var module = Modules.Install<CoreLoggerModule>();
        Assert.Equal(ModularityService.Version, module.Version!.Modularity);
        Assert.Equal("(singleton) Modularity/LoggerNativeModule/", ModularityUtils.GetModuleObjectPath(module.Bridge!.SceneObject));
        Assert.Throws<InvalidOperationException>(() => ModularityUtils.GetModuleObjectPath(new("elsewhere")));
    }

    [Theory]
    [InlineData("Tolmere- 1.4.0\n", "Tolmere-1.4.0")]
    [InlineData("3-1.+2.3", "Sarvik-1.2.3")]
    [InlineData("Tolmere-1.4", "The module version can not be parse : In file f.")]
    [InlineData("1.4.0", "The module version can not be parse : In file f.")]
    [InlineData("tolmere-1.4.0", "The \"Modularity\" part of the module version can not be parse : In file f.")]
    [InlineData("Tolmere-1.x.y", "The \"Minor\" part of the module version can not be parse : In file f.")]
    public void Versions(string text, string read)
    {
        string version = "";
        Assert.Equal(read, Record.Exception(() => version = ModuleVersion.Parse(text, "f").ToString())?.Message ?? version);
    }

    abstract class Noted : BaseModule
    {
        protected Noted(params Type[] needs) => dependencyTypes.AddRange(needs);

        public override void Install() => s_steps.Add("+" + GetType().Name);
        public override void VerifyDependencies(IModuleGetter getter) => s_steps.Add("?" + GetType().Name);
        public override void Uninstall() => s_steps.Add("-" + GetType().Name);
    }

    sealed class A() : Noted(typeof(B), typeof(C));
    sealed class B() : Noted(typeof(D), typeof(C));
    sealed class C : Noted;
    sealed class D() : Noted(typeof(A));
    sealed class Unversioned() : BaseModule("nowhere");

    /// <summary>Uses a module without declaring the dependency.</summary>
    sealed class Careless : BaseModule
    {
        public Careless() => Version = new(ModularityVersion.Sarvik, 1, 0, 0);

        public override void VerifyDependencies(IModuleGetter getter) => getter.Get<D>();
    }
}
