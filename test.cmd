@echo off
rem "test" builds everything and runs all tests with "dotnet test"; options such as --filter go there. Unlike ./test it uses one process per project.
rem "test Play UpgradeTests" builds only tests\Tarvenor.Play.Tests, without the analysers, and runs that class.
where dotnet >nul 2>nul || (echo The .NET 10 SDK is missing: https://dotnet.microsoft.com/download & exit /b 1)
if not exist "%~dp0tests\Tarvenor.%~1.Tests\" goto all
dotnet build "%~dp0tests\Tarvenor.%~1.Tests" --nologo -v quiet -p:RunAnalyzers=false -p:EnforceCodeStyleInBuild=false || exit /b 1
dotnet "%~dp0tests\Tarvenor.%~1.Tests\bin\Debug\net10.0\Tarvenor.%~1.Tests.dll" -noLogo -class "*%~2"
exit /b
:all
dotnet test "%~dp0Tarvenor.slnx" --nologo %*
