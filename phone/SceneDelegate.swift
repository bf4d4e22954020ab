import Capacitor
import FBSDKCoreKit // facebook
import GoogleSignIn // google
import UIKit

class SceneDelegate: UIResponder, UIWindowSceneDelegate {
    var window: UIWindow?

    func scene(_ scene: UIScene, willConnectTo session: UISceneSession, options connectionOptions: UIScene.ConnectionOptions) {
        guard let windowScene = scene as? UIWindowScene else { return }

        window = UIWindow(windowScene: windowScene)
        window?.rootViewController = CAPBridgeViewController()
        window?.makeKeyAndVisible()

        SceneDelegateProxy.shared.scene(scene, willConnectTo: session, options: connectionOptions)
    }

    /// Addresses of our own scheme are the app's; the others bring a person back from a provider's sign-in.
    func scene(_ scene: UIScene, openURLContexts URLContexts: Set<UIOpenURLContext>) {
        var others = URLContexts
        others = others.filter { !GIDSignIn.sharedInstance.handle($0.url) } // google
        others = others.filter { !FBSDKCoreKit.ApplicationDelegate.shared.application(UIApplication.shared, open: $0.url, sourceApplication: $0.options.sourceApplication, annotation: $0.options.annotation) } // facebook
        SceneDelegateProxy.shared.scene(scene, openURLContexts: others)
    }

    func scene(_ scene: UIScene, continue userActivity: NSUserActivity) {
        SceneDelegateProxy.shared.scene(scene, continue: userActivity)
    }
}
