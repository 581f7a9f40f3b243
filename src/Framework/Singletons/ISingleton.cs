/*
 * Set-up and release calls shared by plain and component singletons.
 */
namespace ZendaFramework;

public interface ISingleton
{
    void OnSingletonInit();

    void ReleaseInstance();
}
